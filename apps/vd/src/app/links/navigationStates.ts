import {
  APEXA_AGENT,
  HOME,
  LEADS,
  LIST,
  MAIN,
  MAIN_MODALS,
  MORE,
  TOOLS,
} from '@vd/base/navigation/routes';

/** The main tabs with the last one in front, as they lie under a screen opened from outside. */
const withLastTab = (name: string) => {
  const tabs = [HOME, LIST, APEXA_AGENT, LEADS, name].map((tab) => ({ name: tab }));
  return {
    name: MAIN_MODALS,
    state: {
      index: 0,
      routes: [
        {
          name: MAIN,
          state: { index: 0, routes: [{ name: MAIN, state: { index: 4, routes: tabs } }] },
        },
      ],
    },
  };
};

export const MoreScreenNavigationState = withLastTab(MORE);
export const ToolsScreenNavigationState = withLastTab(TOOLS);
