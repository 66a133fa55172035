import type { Elevation } from './BaseElevation';
import type { Gradient } from './BaseGradients';
import { findProperty } from './findProperty';
import { ThemeVariant } from './ThemeVariant';
import { BaseTheme, type Theme } from './themes';
import type {
  BreakpointName,
  ColorToken,
  ElevationToken,
  GradientToken,
  RadiusName,
  SpacingToken,
  TypographyToken,
} from './tokens';
import type { Typography } from './typographyScale';

type LookUp<Token, Leaf> = {
  (token: Token): Leaf;
  (token: Token | undefined): Leaf | undefined;
};

/** An absent token stays absent, so that the style it would set is left out. */
const lookUp = <Token extends string, Leaf>(table: object) =>
  ((token?: Token) => token && findProperty(table, token)) as LookUp<Token, Leaf>;

/** Answers every question about one theme. Its operations may be taken off the object. */
export class Tessel {
  static create = (theme: Theme = BaseTheme, variant: ThemeVariant = ThemeVariant.Light) =>
    new Tessel(theme, variant);

  readonly color: LookUp<ColorToken, string>;
  readonly gradient: LookUp<GradientToken, Gradient>;
  readonly elevation: LookUp<ElevationToken, Elevation>;
  readonly borderRadius: LookUp<RadiusName, number>;
  readonly breakpoint: LookUp<BreakpointName, number>;
  readonly typography: LookUp<TypographyToken, Typography>;

  constructor(
    readonly theme: Theme,
    readonly variant: ThemeVariant,
  ) {
    this.color = lookUp(theme.colors);
    this.gradient = lookUp(theme.gradients);
    this.elevation = lookUp(theme.elevation);
    this.borderRadius = lookUp(theme.shape.borderRadius);
    this.breakpoint = lookUp(theme.dimension.breakpoint);
    this.typography = lookUp(theme.typography);
  }

  themeVariant = () => this.variant;

  spacing = (step: SpacingToken, less = 0) => {
    const distance = this.theme.dimension.spacing[step];
    return distance ? distance - less : 0;
  };

  buttonsBorderRadius = () => this.theme.buttons.borderRadius;
  alertsBorderRadius = () => this.theme.alerts.borderRadius;
  cardBorderRadius = () => this.theme.card.borderRadius;
  chipsBorderRadius = () => this.theme.chips.borderRadius;
  toastBorderRadius = () => this.theme.toast.borderRadius;
  placeholderBorderRadius = () => this.theme.placeholder.borderRadius;
  popoverBorderRadius = () => this.theme.popover.borderRadius;
  calendarBorderRadius = () => this.theme.calendar.borderRadius;
  tabContainerBorderRadius = () => this.theme.tabContainer.borderRadius;
  tabControlBorderRadius = () => this.theme.tabControl.borderRadius;
  formsBorderRadius = () => this.theme.forms.borderRadius;
  accordionBorderRadius = () => this.theme.accordion.borderRadius;
  avatarBorderRadius = () => this.theme.avatar.borderRadius;
  avatarRoundBorderRadius = () => this.theme.avatar.roundBorderRadius;
  avatarBadgeBorderRadius = () => this.theme.avatar.badgeBorderRadius;
  badgeBorderRadius = () => this.theme.badge.borderRadius;
  bannerBorderRadius = () => this.theme.banner.borderRadius;
  counterBorderRadius = () => this.theme.counter.borderRadius;
  imageBorderRadius = () => this.theme.image.borderRadius;
  otpInputBorderRadius = () => this.theme.otpInput.borderRadius;
  segmentContainerBorderRadius = () => this.theme.segment.containerBorderRadius;
  segmentItemBorderRadius = () => this.theme.segment.itemBorderRadius;
  segmentIndicatorBorderRadius = () => this.theme.segment.indicatorBorderRadius;
  selectionControlsChipsBorderRadius = () => this.theme.selectionControls.chipsBorderRadius;
  selectionControlsCheckboxBorderRadius = () => this.theme.selectionControls.checkboxBorderRadius;
  stepperBorderRadius = () => this.theme.stepper.borderRadius;
  tableBorderRadius = () => this.theme.table.borderRadius;
  selectionTileBorderRadius = () => this.theme.selectionTile.borderRadius;
  bottomSheetBorderRadius = () => this.theme.bottomSheet.borderRadius;
  chartsBorderRadius = () => this.theme.charts.borderRadius;
}
