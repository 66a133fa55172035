import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useToolsEntry } from '@vd/domain/tools/useToolsEntry';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AccountCard } from '../AccountCard';
import { useToolsStyles } from '../styles';
import { ToolsCard } from '../ToolsCard';

/** The way to every tool of the market, and to the agent's account. */
export const ToolsScreen = observer(() => {
  const { base } = useTheme();
  const { tools } = useToolsStyles();
  const { formatMessage } = useLocalize();
  return (
    <SafeAreaView style={base.container} edges={['top']}>
      <ScrollView contentContainerStyle={tools.content}>
        <Text type="h1" role="heading">
          {formatMessage({ id: 'tab.tools' })}
        </Text>
        <AccountCard />
        {useToolsEntry().map(({ id, image, updates, open }) => (
          <ToolsCard
            key={id}
            title={formatMessage({ id: `tools.${id}.title` })}
            description={formatMessage({ id: `tools.${id}.description` })}
            image={image}
            notificationCount={updates}
            onPress={open}
          />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
});
