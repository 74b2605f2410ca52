using Game.Tests.Data;

// Started by a test as a program of its own that can be killed.
if (args is ["save", var folder]) SavingProgram.Run(folder);
