import { Placeholder } from '@tessel/placeholder';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LEADS, LIST } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { WidgetSection } from '@vd/domain/home/WidgetSection';
import { unreadLeads } from '@vd/domain/lead/filters/leadFilters';
import { IssueType } from '@vd/domain/listing/store/ListingIssues';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** What needs the agent today. */
export const Tasks = observer(({ isSettled }: { isSettled: boolean }) => {
  const { home } = useTheme();
  const { formatMessage } = useLocalize();
  const { fetchStatus } = useStore().dashboard;
  const tasks = useTasks();
  // Whether there is nothing to do, nobody can say.
  if (tasks.length === 0 && fetchStatus.error) return null;

  return (
    <WidgetSection title={formatMessage({ id: 'home.today' })}>
      <View style={home.tasks}>
        {tasks.map(({ id, text = id, count, days = 0, open }, index) => (
          <Touchable
            key={id}
            id={`home-task-${id}`}
            style={[home.task, index > 0 && home.taskLine]}
            onPress={open}
          >
            <Text type="h2" style={home.taskCount}>
              {numberWithCommas(count)}
            </Text>
            <Text type="bodyRegular2" style={home.taskText}>
              {formatMessage(
                { id: localeSingularOrMultiple(`home.task.${text}`, count) },
                { days },
              )}
            </Text>
            <IconDeskora name={IconDeskora.icons.ChevronRight} style={home.taskArrow} />
          </Touchable>
        ))}
        {tasks.length === 0 &&
          (isSettled ? (
            <View style={home.noTasks}>
              <IconDeskora name={IconDeskora.icons.CheckCircled} style={home.noTasksIcon} />
              <View style={home.noTasksText}>
                <Text type="bodyBold2">{formatMessage({ id: 'home.no_tasks' })}</Text>
                <Text type="bodyRegular3">{formatMessage({ id: 'home.no_tasks_hint' })}</Text>
              </View>
            </View>
          ) : (
            [0, 1].map((place) => (
              <Placeholder key={place} borderRadius="small" style={home.taskPlaceholder} />
            ))
          ))}
      </View>
    </WidgetSection>
  );
});

interface Task {
  id: 'leads' | 'issues' | 'credits';
  /** The end of its text's key, where that is not the `id`. */
  text?: string;
  count: number;
  /** In how many days it is too late. */
  days?: number;
  open: () => void;
}

/** What needs the agent today, the most urgent first. The caller observes the stores. */
function useTasks() {
  const { leads, listingIssues, listings, balanceCredit } = useStore();
  const { isExpiring, nearestExpiringPackage } = balanceCredit.ad ?? {};
  const daysLeft = nearestExpiringPackage?.daysLeft ?? 0;

  const showIssues = () => {
    listings.handleDeepLinkingQuery({ status_code: ListingStatusCodes.Active });
    listingIssues.applyListingIssuesFilter(IssueType.Nla);
    listings.fetchListing({ fetchNew: true });
    NavigationService.navigate(LIST);
  };

  const tasks: Task[] = [
    {
      id: 'leads',
      count: leads.unreadLeadCount,
      open: () => NavigationService.navigate(LEADS, { filters: unreadLeads }),
    },
    { id: 'issues', count: listingIssues.count, open: showIssues },
    {
      id: 'credits',
      text: ['credits_today', 'credits_tomorrow'][daysLeft],
      count: (isExpiring && nearestExpiringPackage?.creditsLeft) || 0,
      days: daysLeft,
      open: () => NavigationService.navigate(LIST),
    },
  ];
  return tasks.filter(({ count }) => count > 0);
}
