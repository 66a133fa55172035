import { Icons } from '@vd/shell/constants/Icons';
import { WEB } from '@vd/shell/constants/routes';
import { livePreviewUrl } from '@vd/shell/endpoints';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';

/** Shows a listing as its visitors will see it. */
export function useLivePreview(listingId: number, headerTitle: string) {
  const { locale } = useLocalize();
  return {
    openPreview: () =>
      NavigationService.navigate(WEB, {
        uri: `${(livePreviewUrl(locale) ?? '').replace('<listing_id>', String(listingId))}?isPreview=true`,
        headerTitle,
        useSafe: true,
        useToolbar: true,
        iconGoBack: Icons.Close,
      }),
  };
}
