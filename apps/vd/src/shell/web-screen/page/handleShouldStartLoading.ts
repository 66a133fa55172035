import { Config } from '@core/env';
import { DeeplinkWhatsapp } from '@platform/external-apps';
import type { WebPage } from '@platform/web-view';
import { LIST } from '@vd/shell/constants/routes';
import { searchParamsOf } from '@vd/shell/links/searchParamsOf';
import { UI } from '@vd/shell/links/UI';
import { encodeText } from '@vd/shell/utilities/text';

interface Screen {
  /** The address that the screen itself has asked for. */
  source: string;
  show(address: string): void;
  /** Loads the page again, if that has not been tried too often. */
  retry(): boolean;
  endRefresh(): void;
}

const beginsWith = (address: string, prefix: string) => prefix !== '' && address.startsWith(prefix);

/** The chat that a link to WhatsApp opens. */
function readChat(address: string) {
  const isLong = beginsWith(address, Config.WHATSAPP_API);
  if (!isLong && !beginsWith(address, Config.WHATSAPP_LINKS)) return undefined;
  const query = searchParamsOf(address);
  const read = (name: string) => query.getAll(name).join('');
  const [path = ''] = address.slice(Config.WHATSAPP_LINKS.length).split('?');
  return { phone: isLong ? read('phone') : path, message: encodeText(read('text')) };
}

/** Whether a page may go where it wants to, or has got to. Some links belong to other places than a web view. */
export function handleShouldStartLoading({ url, title, loading }: WebPage, screen: Screen) {
  if (title === '500' && screen.retry()) return false;
  if (url.includes('listing_management')) {
    UI.openURL(LIST);
    return false;
  }
  const chat = readChat(url);
  if (chat) {
    DeeplinkWhatsapp.link(chat);
    return false;
  }
  if (!loading) screen.endRefresh();
  // The check of a visitor must be the page itself. Its own load comes by here, too.
  const isCheck = [...searchParamsOf(url).keys()].some((name) => /^__cf_chl_\w+$/.test(name));
  if (!isCheck || url === screen.source) return true;
  screen.show(url);
  return false;
}
