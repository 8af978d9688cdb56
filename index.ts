import './App/core/startup/entry';
