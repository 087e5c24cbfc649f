// In the middle of a test the app's later parts would keep it from all else for as long as they take to load.
import '@/app/parts'
