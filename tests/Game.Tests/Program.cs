using Game.Tests.Data;

// Started by tests as a program of its own: one that can be killed, one that has nothing warm.
switch (args)
{
    case ["save", var folder]: SavingProgram.Run(folder); break;
    case ["load", var folder]: Console.WriteLine(LoadingTime.Measure(folder)); break;
}
