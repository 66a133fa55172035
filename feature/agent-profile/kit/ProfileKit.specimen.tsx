import { initializeI18n, registerNamespace } from '@core/i18n';
import { BuildingOutline, PinLocationOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useState } from 'react';
import { View } from 'react-native';
import { AgentsTranslation } from '../AgentsTranslation';
import { BaseCard } from './card/BaseCard';
import { EditButton } from './edit-screen/EditButton';
import { StickyFooter } from './edit-screen/EditScreenWrapper';
import { getTesselIcon } from './getTesselIcon';
import { CheckBoxListItemWrapper } from './multi-select/CheckBoxListItemWrapper';
import { IconLabelList } from './multi-select/IconLabelList';
import { SearchableMultiSelect } from './multi-select/SearchableMultiSelect';

initializeI18n('en-SG').then(() =>
  registerNamespace(AgentsTranslation.namespace, new AgentsTranslation().resource()),
);

const texts = {
  name: 'Marine Blue, a bright home by the sea',
  price: 'S$ 2,150,000',
  address: '91 Marine Parade Road, #12-04, Singapore 449289',
  sale: 'For sale',
  fallback: 'No picture',
};
const skills = { client_relations: 'Client relations', PSALE: 'Condominium sale', x: 'Other' };
const items = Object.entries(skills).map(([id, name]) => ({
  id,
  value: id,
  name,
  icon: getTesselIcon(id),
}));

const Fallback = () => <Text>{texts.fallback}</Text>;

const card = (isLoading?: boolean) => (
  <BaseCard isLoading={isLoading} FallbackImage={Fallback} onPress={() => {}}>
    <BaseCard.Body>
      <BaseCard.Badge>{texts.sale}</BaseCard.Badge>
      <BaseCard.Title isLoading={isLoading}>{texts.name}</BaseCard.Title>
      <BaseCard.Description isLoading={isLoading}>{texts.price}</BaseCard.Description>
      <BaseCard.IconWithText icon={PinLocationOutline} text={texts.address} numberOfLines={2} />
    </BaseCard.Body>
  </BaseCard>
);

export const Cards = () => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    {card()}
    {card(true)}
  </View>
);

export function MultiSelect() {
  const [search, setSearch] = useState('cli');
  return (
    <SearchableMultiSelect style={{ gap: 12 }}>
      <SearchableMultiSelect.TextInput
        value={search}
        onChangeText={setSearch}
        onClear={() => setSearch('')}
      />
      <SearchableMultiSelect.Helper.Counter counter={1} />
      <CheckBoxListItemWrapper
        items={items}
        checkboxConfig={{ defaultValues: ['PSALE'], onChange: () => {} }}
      />
    </SearchableMultiSelect>
  );
}

export const Labels = () => (
  <IconLabelList items={[{ icon: BuildingOutline, label: texts.address }, { label: texts.name }]} />
);

export const EditButtons = () => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    <EditButton title={texts.sale} />
    <EditButton isEmpty />
    <EditButton isLocked />
  </View>
);

const footer = [
  { title: 'Back', type: 'secondary' as const },
  { title: 'Save' },
  { title: 'Add', disabled: true },
];
export const LightFooter = () => <StickyFooter items={footer} />;
export const DarkFooter = () => <StickyFooter items={footer} theme="dark" />;
