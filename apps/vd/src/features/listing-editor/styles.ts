import { styleGroups } from '@vd/shell/theme/styleGroups';
import type { StylePieces } from '@vd/shell/theme/stylePieces';

export const listingEditorStyles = ({ colors, text, icon, ...box }: StylePieces) => {
  const step = {
    container: box.screen,
    contentContainer: { ...box.content, gap: 24 },
    title: text.h3,
    description: text.bodyRegular2,
  } as const;

  return styleGroups({
    tabSteper: {
      container: { ...box.row, borderBottomWidth: 1, borderColor: colors.border },
      tab: { ...box.centered, minHeight: 48 },
      label: text.caption,
      activeLabel: { color: colors.primary },
      indicator: { position: 'absolute', bottom: 0, height: 3, backgroundColor: colors.primary },
    },
    listingForm: {
      container: box.screen,
      contentContainer: { ...box.content, paddingBottom: 96 },
      loaderContainer: { ...box.centered, padding: 24 },
      input: { ...box.field, ...text.bodyRegular2 },
      errorInput: { borderColor: colors.negative },
      disabledInput: { backgroundColor: colors.backgroundMuted, color: colors.textThird },
    },
    editListingFooter: { container: { ...box.footer, ...box.raised }, gap: { width: 8 } },
    editListingLocation: { ...step, map: { height: 200, borderRadius: 8 } },
    editListingDetails: step,
    editListingMedia: {
      ...step,
      actionRow: { ...box.listRow, gap: 12 },
      actionTitle: text.bodyRegular2,
      arrowIcon: icon(16, colors.textThird),
    },
    mediaScreen: {
      ...step,
      sheetContainer: box.sheet,
      row: { ...box.spread, minHeight: 48 },
      rowTitle: text.bodyRegular2,
      arrowIcon: icon(16, colors.textThird),
    },
    sideBySideField: {
      container: { flexDirection: 'row', gap: 12 },
      slot: { flex: 1 },
      input: { ...text.bodyRegular2, textAlign: 'center' },
      inputContainer: { ...box.field, flex: 1 },
    },
    multilineField: {
      container: { ...box.field, minHeight: 140, paddingVertical: 12 },
      input: { ...text.bodyRegular2, flex: 1, textAlignVertical: 'top' },
      counter: { ...text.caption, textAlign: 'right' },
    },
    locationNote: {
      container: { ...box.row, gap: 8, padding: 12, backgroundColor: colors.infoMuted },
      icon: icon(16),
      text: { ...text.bodyRegular3, flexShrink: 1 },
    },
    missingProjectButton: {
      container: { ...box.row, gap: 8, minHeight: 48 },
      icon: icon(18, colors.primary),
      title: { color: colors.primary },
    },
    publishOrlProStyle: {
      container: { ...box.card, gap: 8 },
      row: { ...box.spread, gap: 12 },
      title: text.bodyBold2,
      description: text.bodyRegular3,
      link: { color: colors.primary },
    },
    previewListingStyles: {
      container: box.screen,
      contentContainer: { ...box.content, gap: 16 },
      image: box.picture,
      title: text.h3,
      price: text.h2,
      description: text.bodyRegular2,
    },
    manageLibrary: {
      container: box.screen,
      list: { padding: 8 },
      item: { flex: 1, margin: 4 },
      image: { aspectRatio: 1, borderRadius: 8 },
      selectedIcon: icon(24, colors.primary),
      footer: box.footer,
    },
    mediaGallery: {
      container: box.screen,
      header: { ...box.spread, minHeight: 56, paddingHorizontal: 16 },
      title: text.textFontPoppinsBold,
      item: { flex: 1, margin: 1 },
      image: { aspectRatio: 1 },
      selectedOverlay: { ...box.overlay, backgroundColor: colors.black40 },
      selectedIcon: icon(24, colors.white),
    },
    mediaGalleryAlbums: {
      container: box.screen,
      row: { ...box.row, gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
      cover: box.thumbnail,
      title: text.bodyBold2,
      count: text.sectionLabel,
    },
    uploadingImage: {
      container: { ...box.overlay, ...box.centered, backgroundColor: colors.black40 },
      progressText: { ...text.bodyBold2, color: colors.white },
      track: { width: '80%', height: 4, borderRadius: 2, backgroundColor: colors.silver },
      progress: { height: 4, borderRadius: 2, backgroundColor: colors.white },
    },
    editPhotoStyle: {
      container: { ...box.screen, backgroundColor: colors.black },
      image: { flex: 1 },
      toolbar: { ...box.row, justifyContent: 'space-around', minHeight: 56 },
      icon: icon(24, colors.white),
    },
    howToEmbedVideo: {
      activeColor: colors.primary,
      inactiveColor: colors.textThird,
      label: { ...text.button3, textTransform: 'none' },
      tab: { width: 'auto', minHeight: 48 },
      contentContainer: { ...box.content, gap: 12 },
      step: text.bodyRegular2,
    },
    platformViewTabs: {
      container: { flex: 1 },
      tab: { ...box.centered, minHeight: 48 },
      label: text.button3,
      activeLabel: { color: colors.primary },
    },
    requestReview: {
      ...step,
      image: box.picture,
      input: { ...box.field, ...text.bodyRegular2, minHeight: 120, paddingVertical: 12 },
      footer: box.footer,
    },
    textEntryScreen: {
      container: box.screen,
      input: { ...text.bodyRegular1, flex: 1, padding: 16, textAlignVertical: 'top' },
      counter: { ...text.caption, padding: 16, textAlign: 'right' },
    },
  });
};
