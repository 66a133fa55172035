import { useBrowserHistory } from '@core/navigation';
import { linkBeforeLogin } from '@orl/base/links/linkBeforeLogin';
import { t } from '@orl/base/texts/t';
import { Header } from '@orl/kit/Header';
import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ForgotPassword } from './screens/ForgotPassword';
import { Landing } from './screens/Landing';
import { Login } from './screens/Login';

const Outer = createNativeStackNavigator();
const Stack = createNativeStackNavigator();

const LoginStack = () => (
  <Stack.Navigator initialRouteName="Login">
    <Stack.Screen
      name="Login"
      component={Login}
      options={{
        header: ({ navigation }) => (
          <Header
            navigation={navigation}
            title={t('login_text')}
            headerLeftIcon="close_1"
            testId="login-navigation-button"
          />
        ),
      }}
    />
    <Stack.Screen
      name="ForgotPassword"
      component={ForgotPassword}
      options={{
        header: ({ navigation }) => (
          <Header
            navigation={navigation}
            title={t('forgot_your_password')}
            testId="forgot-password-navigation-button"
          />
        ),
      }}
    />
  </Stack.Navigator>
);

/** What the app shows while nobody is signed in. */
export function AuthNavigator() {
  const container = useNavigationContainerRef();
  useBrowserHistory(container);
  useEffect(() => linkBeforeLogin.follow(), []);
  return (
    <NavigationContainer ref={container} theme={DefaultTheme} documentTitle={{ enabled: false }}>
      <Outer.Navigator
        initialRouteName="Landing"
        // An iPhone keeps a modal clear of its status bar, and so would the header once more.
        screenOptions={{ headerShown: false, animation: 'slide_from_bottom' }}
      >
        <Outer.Screen name="Landing" component={Landing} />
        <Outer.Screen name="Auth" component={LoginStack} />
      </Outer.Navigator>
    </NavigationContainer>
  );
}
