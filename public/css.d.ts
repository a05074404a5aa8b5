// A module imports its style sheet, so that both load together.
declare module '*.css';
