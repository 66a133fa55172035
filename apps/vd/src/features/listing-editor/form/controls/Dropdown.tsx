import { Icons } from '@vd/base/constants/Icons';
import { ofMarket } from '@vd/base/constants/markets';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { DROPDOWN, MAIN_MODALS } from '@vd/base/navigation/routes';
import { PropertyTypeCode } from '@vd/domain/listing/PropertyTypeCode';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';
import { chosenCode, descriptionOf } from './choices';
import { PressableField } from './PressableField';

/** The projects of these are known: an agent doesn't describe one by hand. */
const DISABLED_PROPERTY_TYPE_GROUPS = ofMarket<readonly string[]>({
  sg: [],
  my: [PropertyTypeCode.Condo],
  th: [PropertyTypeCode.Condo, PropertyTypeCode.Apartment],
});

/** So many options are searched rather than read. */
const MANY = 12;

/** One option of a long list, which fills a screen of its own. */
export function Dropdown({ ref, value, onValueChange, ...props }: FieldControlProps) {
  const { field, data = [] } = props;
  const selectedCode = chosenCode(value, field);
  useFocusHandle(ref);

  const choose = () =>
    NavigationService.navigate(MAIN_MODALS, {
      screen: DROPDOWN,
      params: {
        headerTitle: field.label || field.placeHolderText,
        data,
        selectedCode,
        disabledCodes:
          field.serializer?.name === 'propertyTypeGroup'
            ? DISABLED_PROPERTY_TYPE_GROUPS
            : undefined,
        isSearchBarVisible: data.length > MANY,
        isSeparatorVisible: true,
        onSaveButtonPress(code: string, navigation: { goBack(): void }) {
          onValueChange(code);
          navigation.goBack();
        },
      },
    });

  return (
    <PressableField
      {...props}
      icon={Icons.ChevronRight}
      value={descriptionOf(data, selectedCode)}
      onPress={choose}
    />
  );
}
