// A tab and its first screen may have the same name, which configurations and links use. The navigation library warns
// of that at each start, which helps nobody.
if (__DEV__) {
  const { warn } = console;
  console.warn = (...message) => {
    if (!String(message[0]).startsWith('Found screens with the same name nested')) warn(...message);
  };
}
