// Finds the handler of an API call and puts its answer into the API's envelope.
import { readdir } from 'node:fs/promises';
import { type Answer, type Call, type Handler, type Handlers, Refusal } from './api.ts';
import { BadRequest, decoded, type Incoming, json, type Place, type Reply } from './server.ts';
import { customerOfToken } from './world/people/customers.ts';

/**
 * A route cut at its slashes: "orders/:id/" becomes "orders", ":id" and an empty last segment.
 * That last one counts too, so a path without the closing slash has fewer segments and does not
 * fit.
 */
interface Route {
  method: string;
  segments: string[];
  handler: Handler;
}

/** The `handlers` of every file in routes/: a new path family is a new file. */
export async function loadHandlers(): Promise<Handlers> {
  const folder = new URL('./routes/', import.meta.url);
  // Tests lie in the same folder and must not be imported as routes.
  const files = (await readdir(folder)).filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'));
  const all: Handlers = {};
  // Sorted, so that the files load in the same order whatever order the folder is read in, and a
  // clash names the same file each time.
  for (const file of files.sort()) {
    const { handlers } = (await import(new URL(file, folder).href)) as { handlers: Handlers };
    for (const [route, handler] of Object.entries(handlers)) {
      // Without this check the later file would silently replace the handler of the earlier one.
      if (all[route]) throw new Error(`routes/${file} answers "${route}", and so does another file.`);
      all[route] = handler;
    }
  }
  return all;
}

/** Answers every call below the API root, whatever is wrong with it, in the API's own envelope. */
export function createRouter(handlers: Handlers, root = '/api/'): Place {
  const routes = Object.entries(handlers).map(([route, handler]): Route => {
    const [method = '', path = ''] = route.split(' ');
    return { method, segments: path.split('/'), handler };
  });

  return async (request) => {
    try {
      // The root is cut off by its length, so the path has to begin with it. The split comes
      // before decoding: an encoded slash must not make a new segment.
      const segments = request.path.slice(root.length).split('/');
      const route = findRoute(routes, request.method, segments);
      if (!route) return refused(404, `There is no ${request.method} ${request.path}.`);
      // A call without a token goes on with no customer, and the handler decides whether it needs
      // one. A token that belongs to nobody ends the call here, even where the handler would not
      // have asked.
      const token = request.headers['access-token'];
      const customer = token ? customerOfToken(token) : undefined;
      if (token && !customer) return refused(401, 'Your session expired, please login again!');
      const { method, query, headers } = request;
      const params = paramsOf(route, segments);
      const body = await bodyOf(request);
      // The handler's answer is spread after "success", so it can set that to false itself. The
      // await keeps a rejected promise inside this try; returned bare, it would miss the catch.
      return json({
        success: true,
        ...(await route.handler({ method, params, query, headers, body, customer })),
      });
    } catch (problem) {
      return replyTo(problem, request);
    }
  };
}

/** A path that is written out wins over one with an id in the same place. */
function findRoute(routes: Route[], method: string, segments: string[]): Route | undefined {
  // The filter makes a new array, so the sort below leaves the shared list of routes as it is.
  const fitting = routes.filter(
    (route) =>
      route.method === method &&
      route.segments.length === segments.length &&
      route.segments.every(
        (part, at) => part === segments[at] || (part.startsWith(':') && segments[at] !== ''),
      ),
  );
  const ids = (route: Route) => route.segments.filter((part) => part.startsWith(':')).length;
  // "orders/last/" has no id and comes before "orders/:id/" with one. With equal counts the order
  // of entry holds, and an empty list gives undefined, which the caller turns into a 404.
  return fitting.sort((one, other) => ids(one) - ids(other))[0];
}

function paramsOf(route: Route, segments: string[]): Call['params'] {
  const params: Call['params'] = {};
  route.segments.forEach((part, at) => {
    // Each segment is decoded by itself, so "a%2Fb" arrives as "a/b". A broken escape such as
    // "%zz" ends as a 400.
    if (part.startsWith(':')) params[part.slice(1)] = decoded(segments[at] ?? '');
  });
  return params;
}

async function bodyOf({ body, headers }: Incoming): Promise<Call['body']> {
  if (body.length === 0) return {};
  const type = headers['content-type'] ?? '';
  if (type.startsWith('multipart/form-data')) {
    // Response serves only as a parser for forms. It needs the full content type, because the
    // boundary between the parts is named there.
    const form = await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData();
    // The app's platform declares a form without its entries.
    return Object.fromEntries(form as unknown as Iterable<[string, unknown]>);
  }
  try {
    const parsed: unknown = JSON.parse(body.toString());
    // Arrays, null, numbers and strings become an empty record, so handlers can read fields
    // without checking the body first.
    return parsed && typeof parsed === 'object' && !Array.isArray(parsed) ? { ...parsed } : {};
  } catch {
    throw new BadRequest(400, 'The body is not JSON.');
  }
}

function replyTo(problem: unknown, { method, path }: Incoming): Reply {
  if (problem instanceof BadRequest) return refused(problem.status, problem.message);
  if (problem instanceof Refusal) {
    // The status is taken out of the details, as it belongs to the reply. It goes back in as
    // "status_code" only when it isn't 200 and the details don't carry one already.
    const { status = 200, ...error } = problem.details;
    if (status !== 200) error.status_code ??= status;
    return json({ success: false, error, ...problem.beside }, status);
  }
  // Only unforeseen errors get here and are logged; the caller learns nothing of their cause.
  console.error(`${method} ${path} failed:`, problem);
  return refused(500, 'The service has failed on this call.');
}

function refused(status: number, message: string): Reply {
  const answer: Answer = { success: false, error: { message, status_code: status } };
  return json(answer, status);
}
