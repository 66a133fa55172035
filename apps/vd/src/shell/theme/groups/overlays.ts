import { styleGroups } from '../styleGroups';
import type { StylePieces } from '../stylePieces';

/** What lies over a screen: dialogs, menus, messages, loaders. */
export const overlays = ({ colors, text, icon, ...box }: StylePieces) => {
  const dimmed = { ...box.overlay, backgroundColor: colors.black40 };

  return styleGroups({
    alertDialog: {
      modalContainer: { ...box.overlay, alignItems: 'center', justifyContent: 'center' },
      backgroundContainer: dimmed,
      container: { ...box.raised, width: '86%', maxWidth: 400, padding: 24, borderRadius: 12 },
      horizontalView: { ...box.row, gap: 8 },
      titleIcon: icon(20, colors.warning),
      title: { ...text.h3, flexShrink: 1, marginBottom: 8 },
      description: text.bodyRegular2,
      boldText: text.bodyBold2,
      subDescription: { ...text.sectionLabel, marginTop: 8 },
      buttonsContainer: {
        flexDirection: 'row',
        justifyContent: 'flex-end',
        gap: 24,
        marginTop: 24,
      },
      buttonsColumContainer: { alignItems: 'flex-end', gap: 16, marginTop: 24 },
      buttonText: { textTransform: 'uppercase' },
    },
    tooltipStyle: {
      container: box.overlay,
      tooltip: { position: 'absolute', padding: 12, borderRadius: 8, backgroundColor: colors.card },
      chevron: { position: 'absolute', width: 12, height: 12, backgroundColor: colors.card },
    },
    menu: {
      menu: { ...box.raised, position: 'absolute', borderRadius: 8 },
      content: { borderRadius: 8, overflow: 'hidden' },
      item: { height: 60, justifyContent: 'center', paddingHorizontal: 16 },
      underlinedItem: { borderBottomWidth: 1, borderColor: colors.border },
      title: text.bodyRegular2,
    },
    bottomSheet: {
      componentContainer: { flex: 1 },
      container: box.sheet,
      toolbarContainer: { ...box.spread, minHeight: 56, paddingHorizontal: 16 },
      closeIcon: icon(18),
      title: text.textFontPoppinsBold,
    },
    snackbar: {
      container: {
        position: 'absolute',
        left: 8,
        right: 8,
        borderRadius: 8,
        backgroundColor: colors.mineShaftBgSnackbar,
      },
      content: {
        ...box.spread,
        gap: 16,
        minHeight: 48,
        paddingHorizontal: 16,
        paddingVertical: 12,
      },
      message: { flexShrink: 1, color: colors.white },
      actionText: { fontFamily: text.button.fontFamily, color: colors.grandis },
    },
    forceUpdate: {
      backgroundContainer: { ...box.overlay, backgroundColor: colors.background },
      container: { ...box.centered, padding: 24 },
      contentContainer: { alignItems: 'center', gap: 16 },
      descriptionText: { textAlign: 'center' },
      updateAppText: { color: colors.primary },
    },
    fullScreenLoading: {
      root: dimmed,
      container: box.centered,
      loaderBox: {
        alignItems: 'center',
        gap: 12,
        padding: 24,
        borderRadius: 12,
        backgroundColor: colors.black50,
      },
      text: { color: colors.white },
    },
    globalLoader: {
      background: dimmed,
      contentContainer: box.centered,
    },
    overlayLoadingViewStyles: {
      content: { ...dimmed, alignItems: 'center', justifyContent: 'center' },
      loader: { padding: 24 },
    },
    loader: { androidColor: colors.indicator },
    loadingContent: { container: { ...box.centered, gap: 12, padding: 24 } },
    netInfo: {
      container: { ...box.screen, ...box.centered, gap: 12, padding: 24 },
      errorContainer: { ...box.centered, gap: 12, padding: 24 },
      errorImage: { width: 200, height: 160 },
      heading: { textAlign: 'center' },
      detail: { textAlign: 'center' },
    },
    alert: {
      container: { ...box.card, gap: 4 },
      successStyle: { borderColor: colors.positive, backgroundColor: colors.positiveMuted },
      successTitleStyle: { color: colors.positive },
      warningStyle: { borderColor: colors.warning, backgroundColor: colors.warningMuted },
      warningTitleStyle: { color: colors.warning },
      errorStyle: { borderColor: colors.negative, backgroundColor: colors.negativeMuted },
      errorTitleStyle: { color: colors.negative },
      infoStyle: { backgroundColor: colors.infoMuted },
      infoTitleStyle: { color: colors.textPrimary },
    },
    inlineAlertsStyle: {
      container: { ...box.card, backgroundColor: colors.warningMuted },
      contentDetail: { ...box.row, gap: 8 },
      icon: icon(18, colors.warning),
      textDetail: { ...text.bodyRegular2, flexShrink: 1 },
      textSub: { ...text.bodyRegular3, marginTop: 4 },
    },
  });
};
