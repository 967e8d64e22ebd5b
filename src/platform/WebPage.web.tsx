import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPage';

/**
 * A page of the web inside a screen. It can't leave its frame. A page of our own address could reach what the app keeps
 * in the browser, so it is treated as a stranger's, unless the caller has to know where it goes.
 */
export function WebPage({ address, label, onAddress, onLoading, onError, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const now = useRef({ onLoading, onError });
  now.current = { onLoading, onError };
  const isOurs = originOf(address) === window.location.origin;
  const isFollowed = isOurs && onAddress !== undefined;

  useEffect(() => {
    now.current.onLoading?.(true);
    // A frame doesn't tell whether its page was found.
    if (!isFollowed) fetch(address, { method: 'HEAD', mode: 'no-cors' }).catch(() => now.current.onError?.());
  }, [address, isFollowed]);

  function loaded() {
    onLoading?.(false);
    if (!isFollowed) return;
    try {
      const { href } = frame.current!.contentWindow!.location;
      onAddress(href);
    } catch {
      // The browser's own page about a lost connection stands there.
      onError?.();
    }
  }

  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        src={address}
        title={label}
        sandbox={`${MAY}${isOurs && !isFollowed ? '' : ' allow-same-origin'}`}
        allow="autoplay; fullscreen"
        style={frameStyle}
        onLoad={loaded}
      />
    </View>
  );
}

/** Nothing of an unfinished address, which fails like a page that isn't there. */
function originOf(address: string): string | undefined {
  try {
    return new URL(address, window.location.href).origin;
  } catch {
    return undefined;
  }
}

const MAY = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

const frameStyle = { flex: 1, width: '100%', border: 0 };

const styles = StyleSheet.create({ page: { flex: 1 } });
