// Started by tests as a program of its own: one that can be killed, one that has nothing warm.
using Fenholt.Tests;

switch (args)
{
    case ["save", var folder]: SavingProgram.Run(folder); break;
    case ["start", var folder]: Console.WriteLine(StartingTime.Measure(folder)); break;
    case ["play", var folder, var start]: PlayingProgram.Run(folder, int.Parse(start)); break;
    case ["damage", var part, var parts]: DamagedSaves.Run(int.Parse(part), int.Parse(parts)); break;
    case ["load", var folder]: Console.WriteLine(LoadingTime.Measure(folder)); break;
}
