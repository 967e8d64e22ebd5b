// A question with two buttons, in the words and colours of the service.
import { CenterModalComponent } from '@/components/overlays/CenterModalComponent';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import type { CorrectionPopupContent } from '@/core/records/address';

interface QuestionProps {
  content?: CorrectionPopupContent;
  /** Of the picture, unless the service says otherwise. */
  ratio: number;
  onYes: () => void;
  onNo: () => void;
}

/** `btn_id` of a button. */
const YES = 1;
const NO = 2;

/**
 * Place and meaning of a button are separate: the list gives the order from left to right,
 * `btn_id` gives the handler. With ids 2 and 1 the left button calls `onNo` and the right one
 * `onYes`. An id that is neither calls `onNo` on the left and `onYes` on the right.
 */
export function Question({ content = {}, ratio, onYes, onNo }: QuestionProps) {
  // Without a list both buttons are empty objects, which gives a plain "Yes" on the left and "No"
  // on the right.
  const [left = {}, right = {}] = content.btn_list ?? [];
  const leftLook = lookOf(left, Colors.frogGreen, Colors.white);
  const rightLook = lookOf(right, Colors.white, Colors.frogGreen);
  return (
    <CenterModalComponent
      imgurl={content.image && IMG + content.image}
      aspectRatio={content.aspect_ratio || ratio}
      headerText={content.title_text}
      headerColor={content.title_color}
      bodyText={content.body_text}
      bodyColor={content.body_color}
      btnOne={left.text || 'Yes'}
      btnOneClick={(left.btn_id ?? YES) === YES ? onYes : onNo}
      btnOneStyle={leftLook.box}
      btnOneTextStyle={leftLook.text}
      btnTwo={right.text || 'No'}
      btnTwoClick={(right.btn_id ?? NO) === NO ? onNo : onYes}
      btnTwoStyle={rightLook.box}
      btnTwoTextStyle={rightLook.text}
    />
  );
}

type Button = NonNullable<CorrectionPopupContent['btn_list']>[number];

/**
 * `||` rather than `??`, so an empty colour from the service falls back to the default too.
 */
function lookOf({ txt_color, bg_color, border_color }: Button, text: string, ground: string) {
  return {
    box: { borderColor: border_color || Colors.frogGreen, backgroundColor: bg_color || ground },
    text: { color: txt_color || text },
  };
}
