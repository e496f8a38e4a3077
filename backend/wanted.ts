/** The names that a call asks for in its `fields`, such as "id,answers{flag}", each with those inside it. */
interface Names {
  [name: string]: Names;
}

function namesIn(text: string): Names {
  const found: Names = {};
  const open = [found];
  let last: Names = found;
  for (const [token] of text.matchAll(/[\w-]+|[{}]/g)) {
    if (token === '{') open.push(last);
    else if (token === '}') open.pop();
    else {
      last = {};
      (open.at(-1) ?? found)[token] = last;
    }
  }
  return found;
}

/** What stands beside the data whatever is asked for. */
const always = ['data', 'message', 'error', 'errorCode', 'errorDetails', 'value', 'status', 'success'];

function only(value: unknown, names: Names, isOuter = false): unknown {
  if (Array.isArray(value)) return value.map((each) => only(each, names));
  const isWhole = Object.keys(names).length === 0;
  if (isWhole || typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, each]) => {
      const inside = names[name];
      return inside ? [[name, only(each, inside)]] : isOuter && always.includes(name) ? [[name, each]] : [];
    }),
  );
}

/**
 * A service tells what it is asked for, and nothing else: whoever reads another field has to ask for it. Who asks for
 * "success" wants to know how something has ended, and hears all about it.
 */
export function wanted(body: unknown, fields = 'All'): unknown {
  if (['All', 'success'].includes(fields) || typeof body !== 'object' || body === null || Buffer.isBuffer(body))
    return body;
  const names = namesIn(fields);
  const { data } = body as { data?: unknown };
  if (typeof data === 'object' && data !== null) return { ...body, data: only(data, names) };
  return only(body, names, true);
}
