import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { parseMultilanguageString } from '@vd/base/utilities/text/parseMultilanguageString';
import { useStore } from '@vd/domain/useStore';

/** Who the agent is, and until when the package runs. The caller observes the stores. */
export function useAgentSummary() {
  const { auth, profile, appState } = useStore();
  const { formatMessage } = useLocalize();
  const { locale } = appState;
  const { fullName, username } = auth.data?.user ?? {};
  const { photo, webUser } = profile.profileData;
  const end = webUser?.subscriptionEnd?.date;

  return {
    photo: photo?.[0],
    name:
      parseMultilanguageString(fullName, locale) ||
      parseMultilanguageString(username, locale) ||
      '',
    packageStatus: end
      ? [
          webUser.accountRule?.description,
          formatMessage({ id: 'listings.until' }),
          formatISODateForCurrentLocale(end, 'DD MMM YYYY', locale),
        ].join(' ')
      : '',
  };
}
