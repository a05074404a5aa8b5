// A module imports its style sheet, so that both load together.
declare module '*.css';

// A worker whose script travels inside the module that starts it.
declare module '*?worker&inline' {
  const InlineWorker: new () => Worker;
  export default InlineWorker;
}
