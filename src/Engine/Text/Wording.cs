namespace Fenholt.Engine;

/// <summary>A phrase and its text, which is looked up again when the language has changed.</summary>
struct Wording()
{
    string _words = "";
    Language? _spoken;

    public Phrase Phrase
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _spoken = null;
        }
    } = Phrase.Empty;

    public readonly bool IsIn(Language language) => _spoken == language;

    public string In(Language language)
    {
        if (_spoken != language) (_words, _spoken) = (Phrase.In(language), language);
        return _words;
    }
}
