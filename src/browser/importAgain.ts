let tries = 0;

/**
 * Some browsers never ask again for a module whose request failed once; under another address they do.
 * The error names the module. An error without a name was no failed request.
 */
export function importAgain(error: unknown): Promise<object> {
  const [failed] = /https?:\S+/.exec(String(error)) ?? [];
  if (!failed) throw error;
  const address = new URL(failed);
  tries += 1;
  address.searchParams.set('again', String(tries));
  return import(/* @vite-ignore */ address.href);
}
