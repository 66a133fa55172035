export * from './AgentAiProductsApi';
