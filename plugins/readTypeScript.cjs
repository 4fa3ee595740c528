// Gradle and Xcode read the configuration with the machine's Node, and one before 22.18 can't read TypeScript.
const { readFileSync } = require('node:fs');

if (!process.features.typescript)
  require.extensions['.ts'] = (module, file) => {
    const { ModuleKind, transpileModule } = require('typescript');
    const { outputText } = transpileModule(readFileSync(file, 'utf8'), {
      compilerOptions: { module: ModuleKind.CommonJS },
    });
    module._compile(outputText, file);
  };
