import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { createContext, useContext, useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { ConversionSnapshot, TotavoConversionSnapshot } from '../shaping/conversions';
import type { Cell, InventoryRow, Logo } from '../shaping/InventoryRow';
import { creditConversionRow, totavoConversionRow } from './conversionRows';

interface ListProps {
  inventory: (InventoryRow | null | undefined)[];
  /** Ad credits that planned renewals will take: an asterisk marks what is left of them. */
  scheduleReadvertisePendingCredits?: number | null;
  conversionSnapshot?: ConversionSnapshot;
  totavoCreditConversionSnapshot?: TotavoConversionSnapshot;
  isHistory?: boolean;
  /** The lines below another one. */
  isSubSection?: boolean;
  hideSectionHeader?: boolean;
  backgroundColor?: string;
}

const alwaysTitled = (row: InventoryRow) => ({
  ...row,
  hideSectionHeader: false,
  hideBorder: true,
});

/** The credits of an agent: a column for each kind, and lines that open to what they are made of. */
export function Inventory({
  inventory,
  scheduleReadvertisePendingCredits,
  conversionSnapshot,
  totavoCreditConversionSnapshot,
  isHistory = false,
  isSubSection = false,
  hideSectionHeader,
  backgroundColor,
}: ListProps) {
  const conversions = [
    ...(conversionSnapshot ? [creditConversionRow(conversionSnapshot)] : []),
    ...(totavoCreditConversionSnapshot
      ? [totavoConversionRow(totavoCreditConversionSnapshot)]
      : []),
  ];
  const isAtTop = !isSubSection;

  const rows = inventory.map((entry, columnIndex) => {
    if (!entry) return null;
    const { subsectionData = [], ...row } = entry;
    const isAllocated = entry.title === t('allocated');
    return (
      <Row
        // biome-ignore lint/suspicious/noArrayIndexKey: lines have no other name, and keep their places
        key={columnIndex}
        {...row}
        columnIndex={columnIndex}
        isSubSection={isSubSection}
        hideSectionHeader={row.hideSectionHeader ?? hideSectionHeader}
        backgroundColor={row.backgroundColor ?? backgroundColor}
        scheduleReadvertisePendingCredits={scheduleReadvertisePendingCredits}
        subSectionData={
          isAtTop && isAllocated && !isHistory
            ? [...subsectionData, ...conversions]
            : subsectionData
        }
        persistentSubSectionData={isAtTop && isHistory ? conversions.map(alwaysTitled) : []}
      />
    );
  });
  if (isSubSection) return rows;
  const [head] = inventory;
  return <ColumnNames value={head?.title ? [] : (head?.data ?? [])}>{rows}</ColumnNames>;
}

/** For who hears a number without seeing what stands above it. */
const ColumnNames = createContext<Cell[]>([]);

interface RowProps extends Omit<InventoryRow, 'subsectionData'> {
  /** The place in its list. */
  columnIndex: number;
  isSubSection: boolean;
  subSectionData: InventoryRow[];
  /** Shown after the others, however many of those are. */
  persistentSubSectionData: InventoryRow[];
  scheduleReadvertisePendingCredits?: number | null;
}

const remainingRow = 3;
const markedCell = 1;

function useAnimatedToggle() {
  const [isOn, setOn] = useState(false);
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOn(!isOn);
  };
  return [isOn, toggle] as const;
}

function Row({
  title,
  data,
  caption,
  logo,
  onTitleClick,
  infoIcon,
  highlighted,
  enableShowMore = false,
  showMoreLimit = 3,
  hideSectionHeader = false,
  hideBorder = false,
  hideExpandIcon = false,
  backgroundColor,
  columnIndex,
  isSubSection,
  subSectionData,
  persistentSubSectionData,
  scheduleReadvertisePendingCredits,
}: RowProps) {
  const [isCollapsed, toggleCollapsed] = useAnimatedToggle();
  const [isShowingAll, toggleShowingAll] = useAnimatedToggle();
  const picture = useLogoPicture(logo);
  const columns = useContext(ColumnNames);

  const hasParts = subSectionData.length > 0;
  const isExpandable = hasParts && !hideExpandIcon;
  const isCut = enableShowMore && !isShowingAll;
  const color = { color: isSubSection && highlighted ? Colors.error : Tones.ink };
  const cellFont = title ? styles.number : styles.label;
  const isMarked = (cell: number) =>
    !!scheduleReadvertisePendingCredits && columnIndex === remainingRow && cell === markedCell;

  return (
    <View style={{ backgroundColor }}>
      {!hideBorder && !isSubSection && <View style={styles.line} />}
      {!hideBorder && isSubSection && columnIndex === 0 && !hideSectionHeader && <DashedLine />}
      {(!hasParts || !hideSectionHeader) && (
        <Touchable
          role="none"
          accessible={false} // or a screen reader would not find the buttons in it
          disabled={!isExpandable}
          onPress={toggleCollapsed}
          style={styles.row}
        >
          <View style={styles.head}>
            <View style={styles.titleLine}>
              {picture && <SvgXml xml={picture} width={14} height={14} />}
              <Text
                role={onTitleClick && 'link'}
                onPress={onTitleClick}
                style={[isSubSection ? styles.subTitle : styles.title, color]}
              >
                {title}
              </Text>
              {infoIcon}
              {isExpandable && (
                <Touchable
                  aria-label={title}
                  aria-expanded={!isCollapsed}
                  hitSlop={14}
                  onPress={toggleCollapsed}
                >
                  <Icon
                    iconName={isCollapsed ? 'chevron_down' : 'chevron_up'}
                    style={styles.chevron}
                  />
                </Touchable>
              )}
            </View>
            {!!caption && <Text style={[styles.label, color]}>{caption}</Text>}
          </View>
          {data.map((value, cell) => (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its column
              key={cell}
              aria-label={title && columns[cell] ? `${columns[cell]} ${value}` : undefined}
              style={[styles.cell, cellFont, color]}
            >
              {isMarked(cell) ? `${value}*` : value}
            </Text>
          ))}
        </Touchable>
      )}
      {hasParts && !isCollapsed && (
        <>
          <Inventory
            isSubSection
            inventory={isCut ? subSectionData.slice(0, showMoreLimit) : subSectionData}
            hideSectionHeader={hideSectionHeader}
            backgroundColor={backgroundColor}
          />
          <Inventory isSubSection inventory={persistentSubSectionData} />
        </>
      )}
      {enableShowMore && (
        <Button
          title={t(isCut ? 'view_more' : 'view_less')}
          iconEnd={isCut ? 'chevron_down' : 'chevron_up'}
          onPress={toggleShowingAll}
          style={styles.more}
          textStyle={styles.moreText}
          iconEndStyle={styles.chevron}
        />
      )}
    </View>
  );
}

/** Phones cannot dash one side of a box alone. */
const DashedLine = () => (
  <View style={styles.dashes}>
    <View style={styles.dashedBox} />
  </View>
);

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Tones.line },
  dashes: { height: 1, overflow: 'hidden' },
  dashedBox: { height: 2, borderWidth: 1, borderStyle: 'dashed', borderColor: Tones.line },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, minHeight: 40 },
  head: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { ...Fonts.weight500_14, flexShrink: 1 },
  subTitle: { ...Fonts.weight300_12, flexShrink: 1 },
  cell: { width: 72, textAlign: 'right' },
  number: Fonts.weight500_14,
  label: Fonts.weight300_12,
  chevron: { fontSize: 16, color: Tones.ink },
  more: { alignSelf: 'flex-start' },
  moreText: { ...Fonts.weight500_14, color: Colors.tintColor },
});

async function loadPicture({ src, color }: Logo, signal: AbortSignal) {
  const reply = await fetch(src, { signal });
  if (!reply.ok) {
    throw new Error(`Failed to fetch logo SVG: ${reply.status} ${reply.statusText}`);
  }
  return (await reply.text()).replace(/(\sfill=")#[\da-f]{6}"/gi, `$1${color}"`);
}

/** The drawing of a logo in the given colour; nothing until it is here, or when it cannot be had. */
function useLogoPicture(logo?: Logo) {
  const { src, color } = logo ?? {};
  const [picture, setPicture] = useState<string>();

  useEffect(() => {
    if (!src || !color) return;
    const request = new AbortController();
    loadPicture({ src, color }, request.signal)
      .catch(() => undefined)
      .then((loaded) => {
        if (!request.signal.aborted) setPicture(loaded);
      });
    return () => request.abort();
  }, [src, color]);

  return src ? picture : undefined;
}
