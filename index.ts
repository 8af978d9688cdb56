import './App/startup/entry';
