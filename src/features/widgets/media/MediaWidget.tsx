// The widgets that play something. None of them is on the first screen, so their code comes with the first of them.
// Heading and height are there at once.
import { useDeferredValue } from 'react';
import { View } from 'react-native';
import { useLater } from '@/components/pages/useLater';
import { navigate } from '@/core/navigation';
import { wholeNumber } from '../banners/settings';
import { WidgetPanel } from '../frame/WidgetPanel';
import type { WidgetProps } from '../host';
import { heightOf, type MediaRecord } from './heights';

const fetchMedia = async () => (await import('./Media')).Media;

export function MediaWidget(props: WidgetProps<MediaRecord>) {
  const { widget } = props;
  // Deferred: drawn between the frames of whoever scrolls.
  const Media = useDeferredValue(useLater(true, fetchMedia));
  const height = heightOf(widget);
  const marginBottom = widget.widget_type === 'videos_wd' ? 16 : wholeNumber(widget.bottom_padding);
  return (
    <WidgetPanel {...props} {...headingOf(props)} hasOwnGround={false} style={{ marginBottom }}>
      <View style={{ height }}>{Media && height > 0 && <Media {...props} />}</View>
    </WidgetPanel>
  );
}

/** What is special about a kind's heading: mostly where See More leads, and most kinds have no such place. */
function headingOf({ widget, host }: WidgetProps<MediaRecord>) {
  if (widget.widget_type === 'image_video_wd') {
    // A picture keeps to the usual proportions here.
    const heading = { ...widget, title_width: undefined };
    return { widget: heading, action: widget.data?.info?.action, btnClick: host.btnClick };
  }
  if (widget.widget_type !== 'videos_wd') return {};
  const isMore = (widget.data?.items?.length ?? 0) > 3;
  return { action: '', btnClick: () => isMore && navigate('VideoDetail', { items: widget }) };
}
