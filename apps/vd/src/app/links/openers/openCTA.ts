/*
 * Opens the address of a button as a screen of the app or as a web page. openCTA goes down the
 * table and hands the whole call to action to the first opener whose text occurs in the address,
 * so an address with both "/dashboard" and "/insights" opens HOME. A listing address also passes
 * its own query on, stamped with the time in whole seconds: 1500 ms counts as 1.
 */
import { readQuery } from '@vd/base/links/addresses';
import {
  AGENT_RATING_REVIEW,
  EDIT_LISTING,
  HOME,
  INSIGHTS,
  LEADS,
  LIST,
  WEB,
} from '@vd/base/navigation/routes';
import { Platform } from '@vd/base/theme/Platform';
import type { LinkShell } from '../LinkShell';

interface CallToAction {
  address: string;
  headerTitle?: string;
  params: object;
  interceptUrl?: unknown;
}

type Opener = (shell: LinkShell, callToAction: CallToAction) => void;

/**
 * Uses the address alone: a headerTitle, params or interceptUrl that came with the button has no
 * effect here.
 */
const openBilling: Opener = (shell, { address }) =>
  shell.openURL(WEB, {
    uri: address,
    isRemoveHeader: true,
    useToolbar: false,
    useSafe: true,
    safeAreaBackgroundColor: 'white',
    statusBarColor: 'dark-content',
  });

/**
 * The order of the spreads decides: params can replace uri, and the header options replace equal
 * keys in params. Without a headerTitle those options stay out, and interceptUrl with them.
 */
const openPage: Opener = (shell, { address, headerTitle, params, interceptUrl }) =>
  shell.openURL(WEB, {
    uri: address,
    ...params,
    ...(headerTitle && {
      headerTitle,
      useSafe: true,
      useToolbar: true,
      iconStyle: { marginRight: Platform.SizeScale(16), fontSize: Platform.SizeScale(17) },
      isRemoveHeader: true,
      interceptUrl,
    }),
  });

/** What an address opens by a text that it contains; the first that fits decides. */
const openers: [text: string, Opener][] = [
  ['/dashboard', (shell, { params }) => shell.navigate(HOME, params)],
  [
    '/listing?',
    (shell, { address, params }) =>
      shell.navigate(LIST, {
        ...params,
        queryParams: { ...readQuery(address), queryInitTime: Math.floor(Date.now() / 1000) },
      }),
  ],
  ['/insights', (shell, { params }) => shell.openURL(INSIGHTS, params)],
  ['/create-listing', (shell, { params }) => shell.navigate(EDIT_LISTING, params)],
  ['/leadmanagement', (shell, { params }) => shell.navigate(LEADS, params)],
  ['/agentratings', (shell, { params }) => shell.navigate(AGENT_RATING_REVIEW, params)],
  ['/v2/billing', openBilling],
  ['convert-ad-credits', openBilling],
  ['', openPage],
];

/** Opens the address behind a button that a service sent. */
export const openCTA = (shell: LinkShell, callToAction: CallToAction) => {
  const { address } = callToAction;
  if (address) openers.find(([text]) => address.includes(text))?.[1](shell, callToAction);
};
