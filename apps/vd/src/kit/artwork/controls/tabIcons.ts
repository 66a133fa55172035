import IconTools from '@tabler/icons-react-native/IconTools';
import IconUserStar from '@tabler/icons-react-native/IconUserStar';
import IconUsers from '@tabler/icons-react-native/IconUsers';
import { libraryIcon } from '@tessel/icons/libraryIcon';

export const ApexaTabIcon = libraryIcon(() => IconUserStar);
export const LeadsTabIcon = libraryIcon(() => IconUsers);
export const ToolsTabIcon = libraryIcon(() => IconTools);
