import { useAppContext } from '@orl/shell/app-context';
import { AnalyticsString } from '@orl/shell/constants';
import { useGraphqlClient } from '@orl/shell/graphql';
import { type TextKey, t } from '@orl/shell/texts';
import { showDialog } from '@platform/dialogs';
import { useState } from 'react';
import type { DrawerNavigation } from '../DrawerNavigation';
import { logDrawerItem } from '../navigationEvents';
import { openOutside } from '../openOutside';

const KELPIO_TOKEN = 'query { kelpio { token } }';

interface Reply {
  kelpio: { token: string | null } | null;
}

const alert = (title: TextKey) =>
  showDialog({ title: t(title), message: '', buttons: [{ text: t('ok') }], isCancelable: true });

/** Opens the transaction data in the browser, signed in with a token of their own. */
export function useKelpioWeb(navigation: DrawerNavigation) {
  const client = useGraphqlClient();
  const { kelpio } = useAppContext().urls;
  const [isBusy, setBusy] = useState(false);

  async function findToken() {
    setBusy(true);
    try {
      const reply = await client.query<Reply>({ query: KELPIO_TOKEN, fetchPolicy: 'network-only' });
      if (reply.kelpio?.token) return reply.kelpio.token;
      alert('kelpio_error');
    } catch {
      alert('error_reason_general');
    } finally {
      setBusy(false);
    }
  }

  async function openKelpio() {
    const token = await findToken();
    if (!token) return;
    const address = `${kelpio}&accessToken=${encodeURIComponent(token)}`;
    if (!(await openOutside(address, navigation))) return;
    logDrawerItem({
      eventAction: AnalyticsString.eventAction.menu,
      eventLabel: AnalyticsString.eventLabel.kelpio,
      eventSource: AnalyticsString.eventSource.settings,
    });
  }

  return { isBusy, openKelpio };
}
