import {
  BlockOutline,
  BrainAiThinkingOutline,
  BuildingOutline,
  BusinessShopStoreOutline,
  CalendarTimeClockOutline,
  ChartStatisticsFlipchartPresentationGraph2Outline,
  CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline,
  ConnectDevicesMacbookIphonePhoneOutline,
  FistbumpBoomHandsFriendsOutline,
  GarageOutline,
  HandymanWrenchOutline,
  LawLegalTermsImprintBalanceOutline,
  MegaphoneLoudSpeakPromoteOutline,
  MoneyHandCoinsOutline,
  PeopleShadowUserAvatarGroupOutline,
  PercentSalesOutline,
  Server2StorageDataCoinsMoneyOutline,
  type TesselIcon,
  TruckDeliveryOutline,
} from '@tessel/icons';

const icons = new Map<string | undefined, TesselIcon>(
  Object.entries({
    LRENT: GarageOutline,
    LSALE: GarageOutline,
    COMM: BusinessShopStoreOutline,
    REL: TruckDeliveryOutline,
    VAL: Server2StorageDataCoinsMoneyOutline,
    PRENT: BuildingOutline,
    PSALE: BuildingOutline,
    MORT: MoneyHandCoinsOutline,
    HRENT: BlockOutline,
    HSALE: BlockOutline,

    client_relations: FistbumpBoomHandsFriendsOutline,
    communication_skills: MegaphoneLoudSpeakPromoteOutline,
    crm_tech_tools: HandymanWrenchOutline,
    digital_marketing: ConnectDevicesMacbookIphonePhoneOutline,
    lead_qualification: PeopleShadowUserAvatarGroupOutline,
    legal_knowledge: LawLegalTermsImprintBalanceOutline,
    market_knowledge: BrainAiThinkingOutline,
    sales_negotiation: PercentSalesOutline,
    property_presentation: ChartStatisticsFlipchartPresentationGraph2Outline,
    time_management: CalendarTimeClockOutline,
  }),
);

/** The icon of a service or a skill, by its code. */
export const getTesselIcon = (code?: string) =>
  icons.get(code) ?? CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline;
