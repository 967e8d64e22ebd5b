/** Begins something once the frame that is being drawn can be seen. Returns the way to end it, as effects do. */
export function afterPaint(begin: () => () => void): () => void {
  let end = () => {};
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(() => {
      end = begin();
    });
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
    end();
  };
}
