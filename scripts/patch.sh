# The last step of an install: puts the patches into the packages. npm runs it after each change to them, and often twice.
set -e
applied=node_modules/.patches

rm -f node_modules/.installed
# npm leaves most packages as they are, with the patches of the last time. One that only adds lines at a file's begin or end
# would be applied again on top of itself.
node node_modules/patch-package/index.js --reverse --patch-dir $applied >/dev/null 2>&1 || true
rm -rf $applied
cp -R patches $applied
node node_modules/patch-package/index.js --error-on-fail

# run.mjs looks for this.
cat package-lock.json node_modules/.package-lock.json patches/*.patch >node_modules/.installed
