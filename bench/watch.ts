/** What runs inside the measured page. Each function must stand alone: it is sent there as text. */

interface Seen {
  usable: number;
  long: [start: number, length: number][];
}

declare global {
  interface Window {
    __seen: Seen;
    __started(text: string): void;
    __list: Element;
    __stop(): { frames: number[] };
  }
}

/** Watches the start from the document's first moment on, and calls __started() once it is over. */
export function watchStart({ mark, quiet }: { mark: string; quiet: number }): void {
  if (window !== window.top) return;
  const seen: Seen = { usable: 0, long: [] };
  window.__seen = seen;
  new PerformanceObserver((list) => {
    for (const task of list.getEntries()) seen.long.push([task.startTime, task.duration]);
  }).observe({ type: 'longtask', buffered: true });

  // On the screen, not transparent, and not covered by a splash.
  const shows = (element: Element) => {
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    const box = element.getBoundingClientRect();
    const y = (Math.max(box.top, 0) + Math.min(box.bottom, innerHeight)) / 2;
    const top = document.elementFromPoint((box.left + box.right) / 2, y);
    return Boolean(top && (element.contains(top) || top.contains(element)));
  };
  const settle = () => {
    const timer = setInterval(() => {
      const settled = Math.max(seen.usable, ...seen.long.map(([start, length]) => start + length));
      if (performance.now() - settled < quiet) return;
      clearInterval(timer);
      window.__started('');
    }, 100);
  };
  const look = () => {
    if (![...document.querySelectorAll(mark)].some(shows)) return requestAnimationFrame(look);
    // A message's task runs once the main thread is done with this frame.
    const painted = new MessageChannel();
    painted.port1.onmessage = () => {
      seen.usable = performance.now();
      settle();
    };
    painted.port2.postMessage(0);
  };
  requestAnimationFrame(look);
}

/** Until no more rows come. */
export async function seeAll(): Promise<void> {
  const box = window.__list;
  for (let tries = 0, height = 0; tries < 10; tries = box.scrollHeight > height ? 0 : tries + 1) {
    height = box.scrollHeight;
    box.scrollTop = height;
    await new Promise((done) => setTimeout(done, 200));
  }
}

/** Notes the time of each frame until __stop() is called; tells where to put the finger. */
export function watchFrames(list: string): { x: number; y: number } {
  const inside = [document.querySelector(list), ...document.querySelectorAll(`${list} *`)];
  const box =
    inside.find(
      (e) => e && e.scrollHeight > e.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(e).overflowY),
      // A map follows the finger without scrolling.
    ) ?? document.querySelector(`${list}.leaflet-container`);
  if (!box) throw new Error(`nothing scrolls in ${list}`);
  window.__list = box;
  const { left, top, width, height } = box.getBoundingClientRect();
  const frames: number[] = [];
  let on = true;
  const tick = (time: number) => {
    frames.push(time);
    if (on) requestAnimationFrame(tick);
  };
  requestAnimationFrame(tick);
  window.__stop = () => {
    on = false;
    return { frames };
  };
  return { x: left + width / 4, y: top + height - 40 };
}
