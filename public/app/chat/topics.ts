export { vmFu, vmFuReset } from './followups.ts';
export { vmMore } from './quota.ts';
export { carryTo, changeTopic, topicChat, topicChips, vmPending, vmTopicOf } from './topic.ts';
