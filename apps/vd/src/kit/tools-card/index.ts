export { ToolsCard } from './ToolsCard';
