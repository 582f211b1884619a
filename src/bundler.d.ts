/** What the bundler adds. Its own types would bring in those of Node, and with them newer built-ins. */
declare module '*.css';

interface ImportMetaEnv {
  DEV: boolean;
}
interface ImportMeta {
  readonly env: ImportMetaEnv;
}
