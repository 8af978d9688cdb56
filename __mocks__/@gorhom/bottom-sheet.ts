// Passes on the mock that the library itself brings along.
module.exports = require('@gorhom/bottom-sheet/mock');
