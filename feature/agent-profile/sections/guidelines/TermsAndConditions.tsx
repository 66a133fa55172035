import { useAgentsTranslation } from '../../useAgentsTranslation';
import { RulesScreen } from './RulesScreen';

/** What an agent agrees to by publishing on the profile. */
export function TermsAndConditions() {
  const translate = useAgentsTranslation();
  return (
    <RulesScreen
      title={translate('terms_title')}
      rules={[
        translate('terms_right'),
        translate('terms_use'),
        translate('terms_duty'),
        translate('terms_removal'),
      ]}
    />
  );
}
