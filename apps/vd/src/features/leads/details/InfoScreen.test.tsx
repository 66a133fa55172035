import { fireEvent, render, screen } from '@testing-library/react-native';
import { leadManagementHelpUrl } from '@vd/base/endpoints/urls';
import { localeContext } from '@vd/base/locale/localeContext';
import { MODAL_WEB_VIEW } from '@vd/base/navigation/routes';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { ComponentProps } from 'react';
import { InfoScreen } from './InfoScreen';

type Params = ComponentProps<typeof InfoScreen>['route']['params'];

test.each<[Params, shown: string[]]>([
  [{ content: 'Text' }, ['Text']],
  [
    { content: 'Text', contentTitle: 'Title', learnMoreUrl: 'See how' },
    ['Title', 'Text', 'See how'],
  ],
])('given %j, the screen shows %j', (params, texts) => {
  const store = new AppStore();
  const navigate = jest.fn();
  render(
    <StoreProvider value={store}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
        <InfoScreen route={{ params }} navigation={{ navigate }} />
      </localeContext.Provider>
    </StoreProvider>,
  );
  expect(screen.getAllByText(/\w/).map(({ children }) => children.join(''))).toEqual(texts);

  if (!params.learnMoreUrl) return;
  fireEvent.press(screen.getByText('See how'));
  expect(navigate).toHaveBeenCalledWith(MODAL_WEB_VIEW, {
    headerTitle: 'common.learn.more',
    uri: leadManagementHelpUrl(store.appState.locale),
  });
});
