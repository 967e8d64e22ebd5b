// The widgets that play something. None of them is on the first screen, so their code comes with the first of them;
// heading and height are there at once.
import { memo } from 'react';
import { View } from 'react-native';
import { useLater } from '@/components/useLater';
import { navigate } from '@/core/navigation';
import { wholeNumber } from '../banners/settings';
import { CategoryWidgetHeader } from '../frame/CategoryWidgetHeader';
import type { WidgetProps } from '../host';
import { heightOf } from './heights';
import type { MediaRecord } from './records';

const fetchMedia = async () => (await import('./Media')).Media;

export const MediaWidget = memo(function MediaWidget(props: WidgetProps<MediaRecord>) {
  const { widget } = props;
  const Media = useLater(true, fetchMedia);
  return (
    <View style={{ marginBottom: widget.widget_type === 'videos_wd' ? 16 : wholeNumber(widget.bottom_padding) }}>
      <CategoryWidgetHeader {...props} {...seeMore(props)} />
      <View style={{ height: heightOf(widget) }}>{Media && <Media {...props} />}</View>
    </View>
  );
});

/** The other kinds only report the tap. */
function seeMore({ widget, host }: WidgetProps<MediaRecord>) {
  if (widget.widget_type === 'image_video_wd') {
    return { action: widget.data?.info?.action, btnClick: host.btnClick };
  }
  if (widget.widget_type !== 'videos_wd') return {};
  // So few are all in the strip already.
  const isShort = (widget.data?.items?.length ?? 0) <= 3;
  return { action: '', btnClick: () => !isShort && navigate('VideoDetail', { items: widget }) };
}
