import { Config } from '@core/env';
import {
  BuildingsOutline,
  EyeOutline,
  LineChartOutline,
  SearchMagnifyingGlassOutline,
  type TesselIcon,
  Trending4ChartAnalyticsFill,
} from '@tessel/icons';
import { type IconName, Icons } from '@vd/base/constants/Icons';
import { Countries, type Country } from '@vd/base/constants/markets';
import { ToolsKelpio } from '@vd/kit/artwork/pictures/ToolsKelpio';
import { ToolsNoventa } from '@vd/kit/artwork/pictures/ToolsNoventa';

interface Tool {
  /** Its texts, and its name in analytics. */
  id: string;
  entry: string;
  image: TesselIcon;
  /** In a menu. */
  glyph: IconName;
  markets?: readonly Country[];
  /** The feature flag without which it stays away. */
  feature?: string;
}

const { Sg, My } = Countries;

const all: Tool[] = [
  {
    id: 'watchlists',
    entry: 'Trendwell',
    image: EyeOutline,
    glyph: Icons.Display,
    feature: 'enable-trendwell-app',
  },
  {
    id: 'kelpio',
    entry: 'Kelpio',
    image: ToolsKelpio,
    glyph: Icons.Finance,
    markets: [My],
  },
  {
    id: 'unit_insights',
    entry: 'Unit Insights',
    image: BuildingsOutline,
    glyph: Icons.Building,
    markets: [Sg],
  },
  {
    id: 'canvasser',
    entry: 'Canvasser',
    image: SearchMagnifyingGlassOutline,
    glyph: Icons.Magnify,
    markets: [Sg],
  },
  {
    id: 'noventa',
    entry: 'Noventa',
    image: ToolsNoventa,
    glyph: Icons.VdChartBar,
    markets: [Sg],
  },
  {
    id: 'listing_performance',
    entry: 'Listing Performance',
    image: LineChartOutline,
    glyph: Icons.Insights,
    feature: 'unified-listing-overview-app',
  },
  {
    id: 'insights',
    entry: 'Insights',
    image: Trending4ChartAnalyticsFill,
    glyph: Icons.AscendingRound,
  },
];

/** The tools of this market, in the order in which agents use them most. */
export const tools = all.filter(({ markets }) => markets?.includes(Config.COUNTRY) ?? true);
