/** The tabs on phones. Browsers have lighter ones of their own. */
export { createBottomTabNavigator as createTabs } from '@react-navigation/bottom-tabs';
