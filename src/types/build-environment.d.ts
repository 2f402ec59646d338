declare module 'build-environment' {
  const values: Readonly<Record<string, string>>;
  export default values;
}
