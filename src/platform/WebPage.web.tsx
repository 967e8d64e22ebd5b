import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './WebPage';

/** A page of the web inside a screen. A browser tells only of pages of our own address where they go. */
export function WebPage({ address, label, onAddress, onLoading, onError, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const started = useRef(onLoading);
  started.current = onLoading;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each address is loaded anew
  useEffect(() => started.current?.(true), [address]);

  function loaded() {
    onLoading?.(false);
    const isOurs = new URL(address, window.location.href).origin === window.location.origin;
    if (!isOurs) return;
    try {
      const { href } = frame.current!.contentWindow!.location;
      onAddress?.(href);
    } catch {
      // The browser's own page about a lost connection stands there.
      onError?.();
    }
  }

  return (
    <View style={[styles.page, style]}>
      <iframe ref={frame} src={address} title={label} allow="autoplay" style={frameStyle} onLoad={loaded} />
    </View>
  );
}

const frameStyle = { flex: 1, width: '100%', border: 0 };

const styles = StyleSheet.create({ page: { flex: 1 } });
