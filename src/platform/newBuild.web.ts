/** In the tab's storage: the script of the page that began anew last. */
const LEFT = 'leftBuild';

/**
 * Around code that is fetched for something the customer waits for. A page that was open when a new build took the place
 * of its own gets none any more: it begins anew.
 */
export function neededCode<Code>(code: Promise<Code>): Promise<Code> {
  code.catch(beginAnewWhenReplaced);
  return code;
}

async function beginAnewWhenReplaced(): Promise<void> {
  const own = document.querySelector('body > script[src]')?.getAttribute('src');
  // A cache may go on handing out the old page: once is enough.
  if (!own || sessionStorage.getItem(LEFT) === own) return;
  // Without a connection there is no answer, and between two builds no page yet.
  const answer = await fetch('/', { cache: 'no-store' }).catch(() => undefined);
  if (!answer?.ok || (await answer.text()).includes(own)) return;
  sessionStorage.setItem(LEFT, own);
  window.location.reload();
}
