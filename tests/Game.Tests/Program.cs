// For ./test, and for tests that need a separate program: one that can be killed, or that has not run any code yet.
using Fenholt.Tests;

switch (args)
{
    case ["test", var taken]: new SharedRun(taken).Run(); break;
    case ["save", var folder]: SavingProgram.Run(folder); break;
    case ["start", var folder]: Console.WriteLine(StartingTime.Measure(folder)); break;
    case ["play", var folder, var start]: PlayingProgram.Run(folder, int.Parse(start)); break;
    case ["damage", var part, var parts]: DamagedSaves.Run(int.Parse(part), int.Parse(parts)); break;
    case ["load", var folder]: Console.WriteLine(LoadingTime.Measure(folder)); break;
}
