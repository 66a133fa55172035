import { ThemeType } from '@vd/base/constants/defaults';
import { searchParamsOf } from '@vd/base/links/addresses';
import { LOCALIZATION_CONFIG } from '@vd/base/locale/LOCALIZATION_CONFIG';

/** A link by which a test that drives the app logs in. It carries a password. */
export const isAutomationLink = (address: string) => address.includes('//automation/');

export const hasCredentials = (address: string) =>
  ['username', 'password'].every((name) => address.includes(name));

export function readAutomationLink(address: string) {
  const query = searchParamsOf(address);
  /** One that is given twice says nothing. */
  const choose = <Choice extends string>(name: string, choices: readonly Choice[]) => {
    const [value, ...others] = query.getAll(name);
    return others.length === 0 ? choices.find((choice) => choice === value) : undefined;
  };
  return {
    username: query.get('username') ?? '',
    password: query.get('password') ?? '',
    environment: query.get('env') ?? '',
    locale: choose('locale', LOCALIZATION_CONFIG.supported),
    theme: choose('theme', Object.values(ThemeType)),
  };
}

/** What may go on through the app, and into reports of it. */
export const withoutCredentials = (address: string) =>
  isAutomationLink(address) ? address.replace(/\b(username|password)=[^&#]*&?/g, '') : address;
