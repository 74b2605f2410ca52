namespace Fenholt.Engine;

/// <summary>
/// Knows the components of one type by their kind. A level has thousands of objects, and somebody looks through them in nearly
/// every frame: to ask the runtime about each component would take several times as long.
/// </summary>
sealed class TypeSearch
{
    readonly Type _type;
    Answer[] _answers = [];

    TypeSearch(Type type) => _type = type;

    enum Answer : byte { Unknown, No, Yes }

    public static TypeSearch For<T>() => Of<T>.Search;

    public bool Fits(Component component)
    {
        var (kind, answers) = (component.Kind, _answers);
        var answer = kind.Number < answers.Length ? answers[kind.Number] : Answer.Unknown;
        return (answer == Answer.Unknown ? Learn(kind) : answer) == Answer.Yes;
    }

    /// <summary>Scenes are built on several threads. An answer that gets lost among them is found once more.</summary>
    Answer Learn(ComponentKind kind)
    {
        var answers = _answers;
        if (kind.Number >= answers.Length) Array.Resize(ref answers, kind.Number * 2 + 1);
        var answer = answers[kind.Number] = _type.IsAssignableFrom(kind.Type) ? Answer.Yes : Answer.No;
        _answers = answers;
        return answer;
    }

    static class Of<T>
    {
        public static readonly TypeSearch Search = new(typeof(T));
    }
}
