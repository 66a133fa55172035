export * from './AgentEventApi';
export * from './AgentFeedbackApi';
export * from './AgentOperatesInApi';
export * from './AgentPostsApi';
export * from './AgentProfileApi';
export * from './AgentSellerPitchApi';
export * from './AiOrchestrationApi';
export * from './ListingsApi';
