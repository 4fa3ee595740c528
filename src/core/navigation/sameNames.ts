// Hides a development warning of the navigation library: a tab and its first screen may have the same name. The
// operators' configurations and links use these names, so they must stay.
if (__DEV__) {
  const { warn } = console;
  console.warn = (...message) => {
    if (!String(message[0]).startsWith('Found screens with the same name nested')) warn(...message);
  };
}
