import { CONFIG } from '../../config.ts';

// The wall behind the escaping: markup that slipped through could run nothing, and could send nothing anywhere.

const originOf = (address: string): string => /^https?:\/\/[^/]+/.exec(address)?.[0] ?? '';

function policy(): string {
  const { API_BASE, WEB_BASE, NO_PAY, PAY_SCRIPT, PAY_HOSTS } = CONFIG;
  // An iPhone's app has a scheme of its own.
  const own = `'self' ${location.origin}`;
  const [api, web] = [API_BASE, WEB_BASE].map(originOf);
  const gateway = NO_PAY ? '' : [originOf(PAY_SCRIPT), ...PAY_HOSTS.map(host => `https://${host}`)].join(' ');
  return Object.entries({
    'default-src': own,
    // The detectors of the camera readings are WebAssembly.
    'script-src': `${own} 'wasm-unsafe-eval' ${gateway}`,
    'worker-src': `${own} blob:`,
    // Markup carries sizes and colours.
    'style-src': `${own} 'unsafe-inline' ${gateway}`,
    // Affiliates have their pictures anywhere.
    'img-src': `${own} data: blob: https: ${web}`,
    'font-src': `${own} data: ${web} ${gateway}`,
    'media-src': `${own} data: blob: ${web}`,
    'connect-src': `${own} data: blob: ${api} ${web} ${gateway}`,
    'frame-src': `${own} ${web} ${gateway}`,
    'form-action': `${own} ${gateway}`,
    'object-src': "'none'",
    'base-uri': own,
  })
    .map(rule => rule.join(' '))
    .join(';');
}

/** Here and not in the page's file, since a finished build can be given other settings. */
export function guardPage(): void {
  const meta = Object.assign(document.createElement('meta'), {
    httpEquiv: 'Content-Security-Policy',
    content: policy(),
  });
  document.head.append(meta);
}
