export { PackUpgrade } from './PackUpgrade';
export { PackUpgradeScreen } from './PackUpgradeScreen';
