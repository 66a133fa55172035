import IconArrowLeft from '@tabler/icons-react-native/IconArrowLeft';
import IconBuildings from '@tabler/icons-react-native/IconBuildings';
import IconChevronLeft from '@tabler/icons-react-native/IconChevronLeft';
import IconCrownFilled from '@tabler/icons-react-native/IconCrownFilled';
import IconHome from '@tabler/icons-react-native/IconHome';
import IconHomeFilled from '@tabler/icons-react-native/IconHomeFilled';
import IconList from '@tabler/icons-react-native/IconList';
import IconUserFilled from '@tabler/icons-react-native/IconUserFilled';
import IconX from '@tabler/icons-react-native/IconX';
import { libraryIcon } from './libraryIcon';

// The icons of the first screens. They are imported from here: all others would come with `@tessel/icons`.
export const BuildingsOutline = libraryIcon(() => IconBuildings);
export const BulletListOutline = libraryIcon(() => IconList);
export const CrossedLargeCloseOutline = libraryIcon(() => IconX);
export const CrossedSmallDeleteRemoveOutline = libraryIcon(() => IconX);
export const CrownVipFill = libraryIcon(() => IconCrownFilled);
export const HomeDoorHouseFill = libraryIcon(() => IconHomeFilled);
export const HomeDoorHouseOutline = libraryIcon(() => IconHome);
export const PeopleCircleUserPersonAvatar2Fill = libraryIcon(() => IconUserFilled);
export const ArrowLeftOutline = libraryIcon(() => IconArrowLeft);
export const ChevronLeftSmallOutline = libraryIcon(() => IconChevronLeft);
