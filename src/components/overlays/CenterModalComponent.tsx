// A popup in the middle of the screen, with an optional picture that sticks out above the card. Texts and colours
// come from the server. It has to be answered: a tap beside it does nothing.
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontFamily, FontSize, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { Picture } from '@/platform/Picture';
import { NoScalePressableText, NoScaleText } from '../texts/NoScaleText';
import { Overlay } from './index';
import type { OverlayProps } from './Overlay';

interface CenterModalProps extends Pick<OverlayProps, 'floor'> {
  imgurl?: string;
  /** Width / height of the picture. */
  aspectRatio?: number;
  headerText?: string;
  headerColor?: string;
  bodyText?: string;
  bodyColor?: string;
  isSingleBtn?: boolean;
  btnTxt?: string;
  btnClick?: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  btnTxtStyle?: StyleProp<TextStyle>;
  btnOne?: string;
  btnOneClick?: () => void;
  btnOneStyle?: StyleProp<ViewStyle>;
  btnOneTextStyle?: StyleProp<TextStyle>;
  btnTwo?: string;
  btnTwoClick?: () => void;
  btnTwoStyle?: StyleProp<ViewStyle>;
  btnTwoTextStyle?: StyleProp<TextStyle>;
}

const PICTURE_WIDTH = screenWidth - 32;

export function CenterModalComponent(props: CenterModalProps) {
  const { floor, imgurl, aspectRatio = 1, headerColor, bodyColor } = props;
  const pictureHeight = PICTURE_WIDTH / aspectRatio;
  return (
    <Overlay label={props.headerText ?? ''} floor={floor}>
      <View style={[styles.card, imgurl ? { marginTop: pictureHeight / 2 } : null]}>
        {imgurl ? (
          <Picture
            source={imgurl}
            placeholder={false}
            style={{ width: PICTURE_WIDTH, height: pictureHeight, marginTop: -pictureHeight / 2 }}
          />
        ) : null}
        <NoScaleText
          value={props.headerText}
          style={[styles.header, headerColor ? { color: headerColor } : null]}
        />
        <NoScaleText value={props.bodyText} style={[styles.body, bodyColor ? { color: bodyColor } : null]} />
        {props.isSingleBtn ? (
          <NoScalePressableText
            value={props.btnTxt}
            onPress={props.btnClick}
            style={[styles.button, styles.single, props.btnStyle]}
            textStyle={[styles.buttonText, props.btnTxtStyle]}
          />
        ) : (
          <View style={styles.row}>
            <NoScalePressableText
              value={props.btnOne}
              onPress={props.btnOneClick}
              style={[styles.button, styles.oneOfTwo, props.btnOneStyle]}
              textStyle={[styles.buttonText, props.btnOneTextStyle]}
            />
            <NoScalePressableText
              value={props.btnTwo}
              onPress={props.btnTwoClick}
              style={[styles.button, styles.oneOfTwo, props.btnTwoStyle]}
              textStyle={[styles.buttonText, props.btnTwoTextStyle]}
            />
          </View>
        )}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: 20, alignItems: 'center', backgroundColor: Colors.white },
  header: { marginTop: 20, marginHorizontal: 20, ...text('bold', 'xLarge'), textAlign: 'center' },
  body: {
    marginTop: 8,
    marginHorizontal: 20,
    ...text('regular', 'small', Colors.greyishBrownFive),
    lineHeight: 18,
    textAlign: 'center',
  },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  button: {
    minHeight: 44,
    marginVertical: 20,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
  single: { width: screenWidth - 80 },
  oneOfTwo: { width: screenWidth / 2 - 46, borderWidth: 1 },
  buttonText: { fontFamily: FontFamily.regular, fontSize: FontSize.small },
});
