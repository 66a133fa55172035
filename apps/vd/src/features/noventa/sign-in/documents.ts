export const LOGIN_WITH_DESKORA = `
  mutation LoginWithDeskoraV3($loginWithDeskoraInput: LoginWithDeskoraInput!) {
    loginWithDeskoraV3(loginWithDeskoraInput: $loginWithDeskoraInput) {
      tokens { accessToken }
      proceed
      isSelfServeDisabled
      products {
        countryCode
        productId
        productName
        isSelfServe
        productModules { name startDate endDate status takeMeTherePath }
      }
    }
  }
`;

export const ME = `
  query Me {
    me {
      isSelfServeDisabled
      selfServeSubscriptions { packageModules { subscriptionModuleStatus } }
    }
  }
`;

export const HOLLIN_SG_UNIT_PREVIEW_DATA = `
  query HollinSgUnitPreviewData {
    hollinSgUnitPreviewData {
      isSubscribed
      rankings {
        propertyType
        name
        records { floorRange address annualizedGrowthPsf }
      }
    }
  }
`;
