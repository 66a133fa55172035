import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { SectionRow } from '@vd/kit/SectionRow';

export const Rows = () => (
  <>
    <SectionRow title="Language" />
    <SectionRow
      title="Customer support"
      descriptionMessageId="common.support.available.timings"
      renderLeftContent={() => <IconDeskora name={IconDeskora.icons.HelpSupport} size={24} />}
    />
    <SectionRow title="Version 5.10" rightArrow={false} />
  </>
);
