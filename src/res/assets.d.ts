// What the bundler gives for a file that ships with the app.
declare module '*.jpg' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
declare module '*.png' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
declare module '*.webp' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
declare module '*.ttf' {
  const font: number;
  export default font;
}
